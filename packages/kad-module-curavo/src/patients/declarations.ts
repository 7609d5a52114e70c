import type { AllergiesAndConditions } from 'kad-contracts/pharmacy';
import * as v from 'valibot';

/** Whether a declaration is complete is for each form to say. */
export const allergiesAndConditionsSchema = v.object({
  allergies: v.string(),
  noAllergiesSelected: v.boolean(),
  conditions: v.string(),
  noConditionsSelected: v.boolean(),
});

export type Declarations = v.InferOutput<typeof allergiesAndConditionsSchema>;

/** Never undefined, which would differ from an emptied field and count as an unsaved change. */
export const getAllergiesAndConditionsDefaults = (stored?: Partial<AllergiesAndConditions> | null): Declarations => ({
  allergies: stored?.allergies ?? '',
  noAllergiesSelected: stored?.noAllergies ?? false,
  conditions: stored?.conditions ?? '',
  noConditionsSelected: stored?.noConditions ?? false,
});

export const toAllergiesAndConditions = (values: Declarations): AllergiesAndConditions => ({
  allergies: values.allergies,
  conditions: values.conditions,
  noAllergies: values.noAllergiesSelected,
  noConditions: values.noConditionsSelected,
});

export function hasAllergiesAndConditionsChanged(
  values: Declarations,
  patient?: { allergiesAndConditions?: Partial<AllergiesAndConditions> | null },
) {
  const stored = getAllergiesAndConditionsDefaults(patient?.allergiesAndConditions);
  return (Object.keys(stored) as (keyof Declarations)[]).some((field) => values[field] !== stored[field]);
}
