import { generateTestId, lazyView } from 'kad-engine';
import type { Dispatch, SetStateAction } from 'react';
import type { Product } from '../../../shop/catalogue/product';

const ProductActionsModal = lazyView(async () => (await import('../actions/ProductActionsModal')).ProductActionsModal);
const ProductAddToListModal = lazyView(
  async () => (await import('../actions/ProductAddToListModal')).ProductAddToListModal,
);
const VariantSelectionModal = lazyView(
  async () => (await import('../variants/VariantSelectionModal')).VariantSelectionModal,
);

/** It names its product, since a recycled card may show another one by now. */
export interface OpenSheet {
  kind: 'actions' | 'add-to-list' | 'variants';
  product: Product;
}

interface ProductSheetsProps {
  sheet: OpenSheet | undefined;
  onChange: Dispatch<SetStateAction<OpenSheet | undefined>>;
  amendOrderGroupId?: string;
  trackSelectedMacroFilters?: boolean;
}

/** The sheets that cards open. Each exists only while it is open. */
export function ProductSheets({ sheet, onChange, ...chooser }: ProductSheetsProps) {
  if (!sheet) return null;
  const { kind, product } = sheet;
  // A sheet may close when its call has ended, and the customer has opened another by then.
  const close = () => onChange((open) => (open === sheet ? undefined : open));
  switch (kind) {
    case 'actions':
      return (
        <ProductActionsModal
          visible
          product={product}
          onModalDismiss={close}
          onAddToListPress={() => onChange({ kind: 'add-to-list', product })}
        />
      );
    case 'add-to-list':
      return <ProductAddToListModal visible product={product} onModalDismiss={close} />;
    case 'variants':
      return (
        <VariantSelectionModal
          {...chooser}
          visible
          displayVariants={product.displayVariants}
          hideVariantSelectionModal={close}
          testID={generateTestId('variant-selection-modal')}
        />
      );
  }
}
