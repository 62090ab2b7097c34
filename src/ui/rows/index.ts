export { MessageBanner } from './message_banner';
export { SectionHeaderRow } from './section_header_row';
export {
  ValidationMessageBlock,
  ValidationMessageBlockConstants,
} from './validation_message_block';
