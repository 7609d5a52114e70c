import { CustomText, Fonts, Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { ReplaceIcon } from '../../../icons/backupIcons';
import { MagnifierIcon } from '../../../icons/kitIcons';
import { checkProductAvailability, getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { CardBody } from '../../product-cards/card/CardBody';
import { getCardMinHeight, getCardWidth } from '../../product-cards/card/cardSizes';
import { CouldNotLoadMore } from '../../product-cards/grid/CouldNotLoadMore';
import type { useBackupSelection } from './useBackupSelection';

const { colors } = theme;

interface BackupSuggestionsProps {
  selection: ReturnType<typeof useBackupSelection>;
  /** On a card, beside its radio button. */
  onPress: (candidate: Product) => void;
  onSearch: () => void;
  onReject: () => void;
}

export function BackupSuggestions({ selection, onPress, onSearch, onReject }: BackupSuggestionsProps) {
  const candidates = selection.candidates.filter(getProductDisplayName);
  // What the search found stands first, while the search card that led there stands last.
  const row = useRef<ScrollView>(null);
  const firstId = candidates[0]?.id;
  useEffect(() => {
    if (firstId) row.current?.scrollTo({ x: 0, animated: false });
  }, [firstId]);

  return (
    <>
      {selection.hasFailed && (
        <View style={styles.failure}>
          <CouldNotLoadMore onRetry={selection.retry} />
        </View>
      )}
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {candidates.map((product) => (
          <CardBody
            key={product.id}
            product={product}
            bypassDeliverySlotCheck
            onPress={() => onPress(product)}
            action={
              checkProductAvailability(product) && (
                <RadioButton
                  size={24}
                  isChecked={product.id === selection.selected?.id}
                  accessibilityLabel={`Select ${getProductDisplayName(product)}`}
                  onPress={() => selection.toggle(product)}
                />
              )
            }
          />
        ))}
        {selection.isLoading && (
          <Skeleton style={styles.waiting}>
            {[1, 2, 3].map((key) => (
              <SkeletonBlock key={key} width={getCardWidth()} height={getCardMinHeight()} />
            ))}
          </Skeleton>
        )}
        <ActionCard label="Search for other backups" icon={<MagnifierIcon size={40} />} onPress={onSearch} />
        <ActionCard label="I don’t want a backup" icon={<ReplaceIcon size={40} hasBorder />} onPress={onReject} />
      </ScrollView>
    </>
  );
}

function ActionCard({ label, icon, onPress }: { label: string; icon: ReactNode; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.card}>
      {icon}
      <CustomText value={label} style={styles.label} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: 8, paddingHorizontal: theme.margin, paddingBottom: theme.margin },
  waiting: { flexDirection: 'row', gap: 8 },
  failure: { marginBottom: theme.margin },
  card: {
    width: getCardWidth(),
    minHeight: getCardMinHeight(),
    gap: 20,
    padding: theme.padding,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadius,
    backgroundColor: colors.white,
  },
  label: { fontSize: 13, fontFamily: Fonts.OpenSansExtraBold800, color: colors.charcoalDark, textAlign: 'center' },
});
