import { useNavigation } from '@react-navigation/native';
import { Button, CustomText, Fonts, List, ModalLayer, TouchRoom, theme, VariantsIcon } from 'kad-ui-library';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalCloseIcon } from '../../../icons/kitIcons';
import type { Product } from '../../../shop/catalogue/product';
import { ActiveProductProvider } from '../../../ui/activeProduct';
import { BoldMarkdownStyledText } from '../../../ui/text/BoldMarkdownStyledText';
import { GridCell } from '../grid/GridCell';
import { VariantCard } from './VariantCard';

const { colors } = theme;

interface VariantSelectionModalProps {
  visible: boolean;
  hideVariantSelectionModal: () => void;
  displayVariants?: Product[];
  amendOrderGroupId?: string;
  trackSelectedMacroFilters?: boolean;
  testID?: string;
}

/** The sizes or flavours of a product. Every plus and minus changes the basket at once. */
export function VariantSelectionModal({
  visible,
  hideVariantSelectionModal: close,
  displayVariants,
  testID,
  ...basket
}: VariantSelectionModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const variants = displayVariants ?? [];
  // A toast's button can open a screen too, which would lie behind the chooser.
  useEffect(() => navigation.addListener('blur', close), [navigation, close]);

  return (
    <ModalLayer visible={visible} onRequestClose={close} aria-label="Choose an option" testID={testID}>
      <View style={[styles.screen, { paddingTop: Math.max(top, 16) }]}>
        <View style={styles.header}>
          <CustomText value="CHOOSE AN OPTION" accessibilityRole="header" style={styles.title} />
          <VariantsIcon size={24} />
          <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={() => close()} style={styles.close}>
            <TouchRoom />
            <ModalCloseIcon />
          </Pressable>
        </View>
        <View style={styles.body}>
          <BoldMarkdownStyledText
            text={`*${variants.length}* OPTIONS FOUND`}
            size={12}
            textAlign="left"
            style={styles.count}
          />
          <ActiveProductProvider>
            <List
              data={variants}
              numColumns={2}
              keyExtractor={({ id }, index) => `${index}-${id}`}
              renderItem={({ item, index }) => (
                <GridCell index={index} productId={item.id}>
                  <VariantCard {...basket} variant={item} onLeave={close} />
                </GridCell>
              )}
            />
          </ActiveProductProvider>
          <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
            <Button
              title="Continue Shopping"
              width="100%"
              fontSize={16}
              fontFamily={Fonts.OpenSansExtraBold800}
              titleColor={colors.white}
              buttonColor={colors.brindleTeal}
              borderRadius={theme.borderRadius}
              onPress={() => close()}
            />
          </View>
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.charcoalbase },
  header: {
    padding: 16,
    paddingTop: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.white,
  },
  title: {
    flexShrink: 1,
    fontSize: 26,
    lineHeight: 32,
    fontFamily: Fonts.OpenSansExtraBold800,
    color: colors.charcoalDark,
  },
  close: { marginLeft: 'auto', padding: 4 },
  body: { flex: 1, backgroundColor: colors.skyLight },
  count: { marginVertical: 10, marginHorizontal: 16 },
  footer: {
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 6px rgba(0, 0, 0, 0.08)',
  },
});
