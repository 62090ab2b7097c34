export { SearchBar } from './search_bar';
export { SearchField } from './search_field';
export { SearchHeader } from './search_header';
