import { safeNavigate } from 'kad-engine';
import { PROFILE_MODULE_ID, RETURNS_POLICY_CATEGORY_PATH } from '../constants';

export const openReturnsPolicy = () =>
  safeNavigate(`${PROFILE_MODULE_ID}-MarkdownCategories`, { categoryPath: RETURNS_POLICY_CATEGORY_PATH });
