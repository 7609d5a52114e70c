import { type Feature, lazyView } from 'kad-engine';
import type { ComponentType } from 'react';
import { getPromoCodeErrorContent } from './errors';
import type { PromoCodeErrorModalProps } from './modals';
import { screens } from './screens';

declare module 'kad-engine/registry' {
  interface RegistryComponents {
    'module-kudo-savings-PromoCodeErrorModal': ComponentType<PromoCodeErrorModalProps>;
  }
  interface RegistryMethods {
    'module-kudo-savings-getPromoCodeErrorContent': typeof getPromoCodeErrorContent;
  }
}

export const promoCodesFeature: Feature = {
  screens,
  components: {
    'module-kudo-savings-PromoCodeErrorModal': lazyView(async () => (await import('./modals')).PromoCodeErrorModal),
  },
  methods: { 'module-kudo-savings-getPromoCodeErrorContent': getPromoCodeErrorContent },
};
