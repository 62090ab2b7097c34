/** For tests of views that need the store's slices, but no server. */
import '@/app/reducers';
