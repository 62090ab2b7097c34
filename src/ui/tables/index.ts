export { AppBasicTable, type TableCell } from './app_basic_table';
