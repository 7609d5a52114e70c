import type { BackupChoice } from 'kad-contracts/catalogue';
import { showToast, ToastyType, useLoad } from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { createBackupProductType } from '../../../shop/catalogue/backupChoice';
import type { Product } from '../../../shop/catalogue/product';
import { getSingleWeightOption, hasMultipleWeightOptions } from '../../../shop/catalogue/weights';
import { uniqueByField } from '../../../text/ids';
import type { ProductBackupRouteParams } from '../screens';
import { loadBackupChoices, loadProductBackups, openBackupPage } from './productBackup';

/** The suggested backups of a product, and which of them is selected. Nothing is saved here. */
export function useBackupSelection(params: ProductBackupRouteParams) {
  const { product, previousScreen, currentServiceOption, orderStoreContext, backupFromSearch } = params;
  const saved = useLoad(['backup choice', product.id], () => loadBackupChoices([product.id]));
  const offered = useLoad(['backup suggestions', product.id], () => loadProductBackups(product, orderStoreContext));
  const suggestions = (offered.data ?? []).filter(
    ({ serviceOptionId }) => !currentServiceOption || serviceOptionId === currentServiceOption,
  );

  const [selected, setSelected] = useState<Product>();
  const [savedBackupId, setSavedBackupId] = useState<string>();
  const [lastChoice, setLastChoice] = useState<BackupChoice>();

  /** The candidate with its weight. One that still needs a weight opens its page instead. */
  function withWeight(candidate: Product): Product | undefined {
    const chosenRange = candidate.id === backupFromSearch?.id ? params.selectedWeightRange : undefined;
    const selectedWeightRange = getSingleWeightOption(candidate) ?? chosenRange ?? candidate.selectedWeightRange;
    if (selectedWeightRange || !hasMultipleWeightOptions(candidate)) return { ...candidate, selectedWeightRange };
    openBackupPage(candidate, product, previousScreen);
    return undefined;
  }

  function select(candidate: Product) {
    const backup = withWeight(candidate);
    if (!backup) return;
    setSelected(backup);
    setLastChoice(createBackupProductType(false, backup.id, backup.selectedWeightRange));
    if (losesDeal(product, backup)) {
      const message = 'Your backup selection does not \nqualify for this deal';
      showToast({ message, type: ToastyType.Info, hasDismissButton: true });
    }
  }

  const selectFound = useEffectEvent(select);
  useEffect(() => {
    if (backupFromSearch) selectFound(backupFromSearch);
  }, [backupFromSearch]);

  const [first] = suggestions;
  const preselect = useEffectEvent((candidate: Product) => {
    const choice = product.alternativeProduct;
    if (lastChoice || candidate.id !== choice?.productId) return;
    setSavedBackupId(candidate.id);
    select({ ...candidate, selectedWeightRange: choice.selectedWeightRange ?? candidate.variableWeightOptions?.[0] });
  });
  useEffect(() => {
    if (first) preselect(first);
  }, [first]);

  return {
    candidates: backupFromSearch ? uniqueByField([backupFromSearch, ...suggestions], 'id') : suggestions,
    isLoading: offered.isLoading,
    hasFailed: !!offered.failure,
    retry: offered.reload,
    selected,
    /** Clearing the saved backup is a change too: it stands for wanting none. */
    hasChanged: selected?.id !== savedBackupId,
    currentChoice: lastChoice ?? saved.data?.alternativeProductIdMap?.[product.id],
    withWeight,
    toggle: (candidate: Product) => (candidate.id === selected?.id ? setSelected(undefined) : select(candidate)),
  };
}

const losesDeal = ({ bonusBuyIds }: Product, backup: Product) =>
  !!bonusBuyIds?.length && !bonusBuyIds.some((id) => backup.bonusBuyIds?.includes(id));
