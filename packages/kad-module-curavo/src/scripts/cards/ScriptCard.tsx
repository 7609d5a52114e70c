import type { CurrentScript, ScriptProduct } from 'kad-contracts/pharmacy';
import { CustomText, Fonts, ScriptLineIcon, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScriptTracker } from '../../tracking/ScriptTracker';
import { formatReadyByEta } from '../dates';
import { MedicationProductCard } from './MedicationProductCard';
import { OriginalScriptBanner } from './OriginalScriptBanner';

const { colors } = theme;

type QuantityHandler = (line: ScriptProduct, quantity: number) => void;

interface ScriptCardProps {
  script: CurrentScript;
  onViewScript: (scriptId: string) => void;
  onAddAllToBasket: (script: CurrentScript) => void;
  onItemQuantityChange: QuantityHandler;
}

export function ScriptCard({ script, onViewScript, onAddAllToBasket, onItemQuantityChange }: ScriptCardProps) {
  const { id, rxReference, readyBy, originalScript, products } = script;
  const testID = `script-card-${id}`;
  const addAll = {
    variant: 'add-to-basket',
    title: 'Add all to basket',
    isDisabled: !script.addAllToBasket,
    onPress: () => onAddAllToBasket(script),
  } as const;

  return (
    <View testID={testID} style={styles.card}>
      <View style={styles.inset}>
        <ScriptTracker
          testID={`${testID}-header`}
          title={script.scriptStatusTitle}
          patient={script.patient}
          onGoToScriptDetails={() => onViewScript(id)}
          backgroundColor="transparent"
          padding={0}
          {...(products?.length ? { primaryButton: addAll } : { eta: formatReadyByEta(readyBy) })}
        />
        {rxReference && !readyBy ? <RxReferenceRow rxReference={rxReference} /> : null}
        {originalScript && <OriginalScriptBanner originalScript={originalScript} />}
      </View>
      {products?.length ? <MedicationCarousel products={products} onQuantityChange={onItemQuantityChange} /> : null}
    </View>
  );
}

function RxReferenceRow({ rxReference }: { rxReference: string }) {
  return (
    <View testID="rx-reference-row" style={styles.referenceRow}>
      <ScriptLineIcon size={13} color={colors.greyLighter} />
      <CustomText value={rxReference} style={styles.reference} />
    </View>
  );
}

/** A script has a handful of lines, and each tile keeps whether its stepper is open: nothing is recycled. */
function MedicationCarousel(props: { products: ScriptProduct[]; onQuantityChange: QuantityHandler }) {
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      testID="medication-carousel"
      contentContainerStyle={styles.carousel}
    >
      {props.products.map((line, index) => (
        <MedicationProductCard
          key={line.sir ?? `${line.productID}-${index}`}
          item={line}
          onQuantityChange={props.onQuantityChange}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingVertical: 12, borderRadius: 16, overflow: 'hidden', backgroundColor: colors.skyLighter },
  inset: { gap: 8, paddingHorizontal: 12 },
  referenceRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  reference: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 12, lineHeight: 16, color: colors.greyLighter },
  carousel: { gap: 8, paddingHorizontal: 12 },
});
