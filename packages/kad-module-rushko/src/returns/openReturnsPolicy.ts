/*
 * Opens the profile module's markdown categories at the returns policy path.
 */
import { safeNavigate } from 'kad-engine';
import { RETURNS_POLICY_CATEGORY_PATH } from '../constants';

export const openReturnsPolicy = () =>
  safeNavigate('module-profile-MarkdownCategories', { categoryPath: RETURNS_POLICY_CATEGORY_PATH });
