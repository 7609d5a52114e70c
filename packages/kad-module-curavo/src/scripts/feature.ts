import type { Feature } from 'kad-engine';
import { addDispensaryProductToBasketPrechecks } from './basket/prechecks';
import { screens } from './screens';
import { appSessionTasksState } from './slice';

declare module 'kad-engine/registry' {
  interface RegistryMethods {
    'module-curavo-addDispensaryProductToBasketPrechecks': typeof addDispensaryProductToBasketPrechecks;
  }
}

export const scriptsFeature: Feature = {
  screens,
  slices: { appSessionTasksState },
  methods: { 'module-curavo-addDispensaryProductToBasketPrechecks': addDispensaryProductToBasketPrechecks },
};
