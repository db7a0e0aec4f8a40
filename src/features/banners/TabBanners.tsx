import { EmptyRegStepsBanner } from '@/features/registration/EmptyRegStepsBanner';
import { TermsChangesBanner } from '@/features/termsChangesAgreement/TermsChangesBanner';

/** Stands over the first screen of each tab. What isn't due isn't drawn. */
export const TabBanners = () => (
  <>
    <TermsChangesBanner />
    <EmptyRegStepsBanner />
  </>
);
