declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  /** Tells the library's texts and views that they stand inside a text. */
  const IsInText: import('react').Context<boolean>;
  export default IsInText;
}
