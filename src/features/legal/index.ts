export { ConsentPage, GREATEST_PAGE_WIDTH } from './consent_page';
export { getDocumentNameFromSlug } from './documents';
export { MintButton } from './mint_button';
export { TermsDetailScreen } from './terms_detail_screen';
export { useAcceptance } from './use_acceptance';
