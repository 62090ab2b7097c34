export { getExternalShareUrl, isValidURLorPath } from './addresses';
export { getShareCopy } from './invitations';
export { deserializeShareData, serializeShareData } from './share_data';
