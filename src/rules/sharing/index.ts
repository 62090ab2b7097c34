export { getExternalShareUrl, getSiteAddress, isValidURLorPath } from './addresses';
export { getInviteLink, getShareCopy } from './invitations';
export { deserializeShareData, serializeShareData } from './share_data';
