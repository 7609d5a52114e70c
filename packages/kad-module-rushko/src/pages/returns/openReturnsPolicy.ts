import { safeNavigate } from 'kad-engine';

/** Help content that the returns screens open in the profile package. */
const RETURNS_POLICY_CATEGORY_PATH = 'legal-terms-and-conditions-returns-refunds-exchanges-and-repairs';

export const openReturnsPolicy = () =>
  safeNavigate('module-profile-MarkdownCategories', { categoryPath: RETURNS_POLICY_CATEGORY_PATH });
