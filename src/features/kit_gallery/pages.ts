/// <reference types="expo/types/metro-require" />
import type { Samples } from '@/ui/samples';

const files = require.context('../..', true, /\.samples\.tsx$/);

const pageName = (path: string) => path.replace(/^.*\/|\.samples\.tsx$/g, '');

export const pageNames = [...new Set(files.keys().map(pageName))].sort();

/** The samples of all files of that name. Only those files are run. */
export const samplesOf = (page: string) =>
  files
    .keys()
    .filter((path) => pageName(path) === page)
    .flatMap((path) => Object.entries(files<{ samples: Samples }>(path).samples));
