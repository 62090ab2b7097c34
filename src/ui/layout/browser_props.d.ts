import 'react-native';

declare module 'react-native' {
  interface ViewProps {
    /** In browsers: neither the Tab key nor a screen reader gets into the view. Phones pass over it. */
    inert?: boolean;
    /** In browsers: the element's `data-…` attributes. */
    dataSet?: Record<string, boolean | string>;
  }
}
