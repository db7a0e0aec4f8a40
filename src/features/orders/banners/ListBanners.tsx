import { TermsChangesBanner } from '@/features/termsChanges/TermsChangesBanner';

/** What stands above the orders list and doesn't scroll with it, for shops and couriers alike. */
export const ListBanners = () => <TermsChangesBanner />;
