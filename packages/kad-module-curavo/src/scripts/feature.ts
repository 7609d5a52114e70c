import type { Feature } from 'kad-engine';
import { addDispensaryProductToBasketPrechecks } from './basket/prechecks';
import { getPrescribedQuantities } from './basket/prescriptions';
import { screens } from './screens';
import { appSessionTasksState } from './slice';

declare module 'kad-engine/registry' {
  interface RegistryMethods {
    'module-curavo-addDispensaryProductToBasketPrechecks': typeof addDispensaryProductToBasketPrechecks;
    'module-curavo-getPrescribedQuantities': typeof getPrescribedQuantities;
  }
}

export const scriptsFeature: Feature = {
  screens,
  slices: { appSessionTasksState },
  methods: {
    'module-curavo-addDispensaryProductToBasketPrechecks': addDispensaryProductToBasketPrechecks,
    'module-curavo-getPrescribedQuantities': getPrescribedQuantities,
  },
};
