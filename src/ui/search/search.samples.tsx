/*
 * Shows the search views in typical states. The first header has an owner that holds
 * `isShowKeyboard`: focus switches it on and Cancel switches it off, while the other headers leave
 * it at false.
 */
import { LONG_TEXT, SampleOwner, type Samples } from '../samples';
import { SearchBar, SearchHeader } from '.';

export const samples: Samples = {
  'Dark, searching': () => (
    <SampleOwner initial={true}>
      {(isOn, set) => (
        <SearchHeader
          autoFocus
          isShowKeyboard={isOn}
          onCancel={() => set(false)}
          onFocus={() => set(true)}
          paddingHorizontal={12}
          placeholder="Search people"
          type="dark"
          value="Ada"
        />
      )}
    </SampleOwner>
  ),
  // With no `value` the field starts empty, which is what lets the placeholder be seen.
  Light: () => <SearchHeader paddingHorizontal={12} placeholder="Search channels" type="light" />,
  'A long text': () => (
    <SearchHeader backgroundColor="transparent" isLeftPanelSearch type="dark" value={LONG_TEXT} />
  ),
  'The plain bar': () => <SearchBar placeholder="Search players" />,
};
