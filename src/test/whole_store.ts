/** For tests of views that need the store's slices, but no server. Each begins with empty ones. */
import '@/app/reducers';
import { emptyStore } from './empty_store';

beforeEach(emptyStore);
