/*
 * Draws the search box, which works in one of two modes. As an entry point it only leads on:
 * pressing the field, submitting, clearing or asking for voice search all go through `openSearch`.
 * Otherwise it is a controlled field that shows `searchTerm` and reports edits and presses to the
 * caller's callbacks. The buttons on its right follow from the term, the props and a feature flag,
 * while colours and sizes come from the chosen theme.
 */
import { generateTestId, safeNavigate, useStoreState } from 'kad-engine';
import { Fonts, TextInput, type TextInputHandle, TouchRoom, theme } from 'kad-ui-library';
import { useEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { customerOfEvent } from '../../../analytics/identity';
import { CloseButtonIcon, MagnifierIcon } from '../../../icons/kitIcons';
import { NimbiChatIcon } from '../../../icons/NimbiChatIcon';
import { BarcodeIcon, MicrophoneIcon } from '../../../icons/searchIcons';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { handleChatOpenedEventTracking } from '../../../shop/catalogue/screenEvents';
import { openSearch, type SearchOrigin } from './openSearch';
import { SearchInputTheme } from './themes';

const { colors } = theme;

export interface SearchInputProps extends SearchOrigin {
  /** The box takes no typing: a press opens the search screen. */
  navigateToSearchWhenSelected?: boolean;
  /**
   * An empty text and `undefined` bring up the same buttons but differ in the hint: only
   * `undefined` makes it mention voice search.
   */
  searchTerm?: string;
  placeholder?: string;
  searchInputTheme?: SearchInputTheme;
  searchInputBackgroundColor?: string;
  searchInputBorderColor?: string;
  /**
   * Must lead to a new `searchTerm`, as the field shows that prop. Without this callback the clear
   * button neither focuses nor empties the field.
   */
  onChangeText?: (text: string) => void;
  onSubmitEditing?: () => void;
  /** Called after `onChangeText` has been given the empty text. */
  onClearButtonPressed?: () => void;
  onFocus?: () => void;
  onVoiceIconPressed?: () => void;
  shouldFocusOnMount?: boolean;
  /**
   * True by default. It decides whether the field is blurred before the search screen opens; the
   * keyboard setting of the field itself follows `isNavigationFromHome`.
   */
  showSoftInputOnFocus?: boolean;
  showBarcodeSearch?: boolean;
  showVoiceSearch?: boolean;
  /**
   * Only an explicit `false` hides the button; left out, the feature flag alone decides.
   */
  showNimbiButton?: boolean;
}

/** A field that is focused while its screen is still being attached gets no keyboard. */
const FOCUS_DELAY_MS = 100;

export function SearchInput(props: SearchInputProps) {
  const { navigateToSearchWhenSelected: isEntryPoint, searchTerm, onChangeText, shouldFocusOnMount } = props;
  const { showSoftInputOnFocus = true, showBarcodeSearch = true, showVoiceSearch = true } = props;
  const field = useRef<TextInputHandle>(null);
  const hasAssistant = useStoreState(selectUserFeatureFlag(FeatureFlagKey.NimbiSmartChat));
  const look = looks[props.searchInputTheme ?? SearchInputTheme.Dark];
  // Also serves as the border colour unless the caller gives one, so by default the border blends
  // into the box.
  const backgroundColor = props.searchInputBackgroundColor ?? look.background;

  // The cleanup cancels the pending focus if the box is unmounted, or the prop changes, before the
  // delay has passed.
  useEffect(() => {
    if (!shouldFocusOnMount) return;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [shouldFocusOnMount]);

  // Blurs first so that the field left behind does not keep the focus. `openSearch` picks the
  // fields it needs from the props; the search term is not among them.
  const open = (withVoice = false) => {
    if (showSoftInputOnFocus) field.current?.blur();
    openSearch(props, withVoice);
  };
  // An entry point opens the search here and empties nothing. Otherwise the field is focused
  // before the text is emptied, ready for the next term, and `onClearButtonPressed` comes last.
  const clear = () => {
    if (isEntryPoint) return open();
    if (onChangeText) {
      field.current?.focus();
      onChangeText('');
    }
    props.onClearButtonPressed?.();
  };
  // From an entry point the search screen is told to start listening at once; elsewhere the
  // caller's callback has to start it.
  const startVoiceSearch = () => {
    if (isEntryPoint) return open(true);
    props.onVoiceIconPressed?.();
  };

  // With the term "milk" the clear button shows and barcode and voice are gone; with an empty term
  // it is the other way round, as far as their props allow. The assistant button does not depend
  // on the term.
  const buttons = (
    <View style={styles.buttons}>
      {!!searchTerm && (
        <IconButton
          accessibilityLabel="Clear Search Input Field"
          accessibilityHint="Double tap to clear search input field"
          onPress={clear}
        >
          <View style={[styles.clearDisc, { backgroundColor: look.clearDisc }]}>
            <CloseButtonIcon size={look.iconSize} color={look.clearCross} />
          </View>
        </IconButton>
      )}
      {!searchTerm && showBarcodeSearch && (
        <IconButton
          testID={generateTestId('barcode-search-icon')}
          accessibilityLabel="Barcode scanner"
          accessibilityHint="Double tap to activate barcode scanner"
          onPress={() => safeNavigate('kad-module-rushko-ProductBarcodeScanner')}
        >
          <BarcodeIcon size={look.iconSize} color={look.buttonIcon} />
        </IconButton>
      )}
      {!searchTerm && showVoiceSearch && (
        <IconButton
          testID={generateTestId('voice-search-icon')}
          accessibilityLabel="Voice search"
          accessibilityHint="Double tap to activate voice search"
          onPress={startVoiceSearch}
        >
          <MicrophoneIcon size={look.iconSize} color={look.buttonIcon} />
        </IconButton>
      )}
      {!!hasAssistant && props.showNimbiButton !== false && <AssistantButton searchTerm={searchTerm} />}
    </View>
  );

  // `onPress` calls `open()` through a wrapper, because passing `open` itself would let the press
  // event arrive as `withVoice` and start voice search. `onFocus` is not connected for an entry
  // point, where a press means leaving and not typing.
  return (
    <View style={[styles.box, { height: look.boxHeight }]}>
      <TextInput
        ref={field}
        testID="search-input"
        role="searchbox"
        accessibilityLabel="Search Input Field"
        accessibilityHint={hintOf(props)}
        textInputValue={searchTerm}
        placeholder={props.placeholder || 'Search products and brands'}
        placeholderPaddingLeft={0}
        placeholderTextColor={look.placeholder}
        placeholderFontFamily={look.placeholderFont}
        width="100%"
        height={look.fieldHeight}
        marginBottom={0}
        borderRadius={look.radius}
        backgroundColor={backgroundColor}
        borderColor={props.searchInputBorderColor ?? backgroundColor}
        fontColor={look.text}
        returnKeyType="search"
        autoCorrect={false}
        autoComplete="off"
        showSoftInputOnFocus={!props.isNavigationFromHome}
        onPress={isEntryPoint ? () => open() : undefined}
        onSubmitEditing={() => (isEntryPoint ? open() : props.onSubmitEditing?.())}
        handleOnChange={(text) => onChangeText?.(text)}
        handleIsTextInputFocused={isEntryPoint ? undefined : props.onFocus}
        leftComponent={
          <View style={styles.magnifier}>
            <MagnifierIcon size={look.iconSize} color={look.magnifier} />
          </View>
        }
        rightComponent={buttons}
      />
    </View>
  );
}

function hintOf({ navigateToSearchWhenSelected, searchTerm }: SearchInputProps) {
  if (navigateToSearchWhenSelected) return 'Double tap to search products and brands';
  return searchTerm === undefined ? 'Type to search or use the voice search button' : 'Type to search ';
}

/**
 * Tracks the opening before it navigates, and hands the current term to the chat; the term may be
 * empty or `undefined`.
 */
function AssistantButton({ searchTerm }: { searchTerm?: string }) {
  const openChat = () => {
    handleChatOpenedEventTracking({ uuid: customerOfEvent().uuid });
    safeNavigate('module-smart-cart-NimbiChat', { searchTerm });
  };
  return (
    <IconButton
      testID={generateTestId('nimbi-chat-button')}
      accessibilityLabel="Nimbi Chat"
      accessibilityHint="Double tap to activate Nimbi Chat"
      onPress={openChat}
      style={styles.assistant}
    >
      <NimbiChatIcon />
    </IconButton>
  );
}

/**
 * The role stands after the spread, so a caller cannot replace it, while the caller's `style`
 * comes last and can: the assistant button narrows its padding that way.
 */
function IconButton({ children, style, ...button }: TouchableOpacityProps) {
  return (
    <TouchableOpacity {...button} accessibilityRole="button" style={[styles.button, style]}>
      <TouchRoom />
      {children}
    </TouchableOpacity>
  );
}

/**
 * Looked up by the value of `SearchInputTheme`, so the keys must stay equal to those values, and a
 * new theme needs an entry with the same fields.
 */
const looks = {
  Dark: {
    boxHeight: 50,
    fieldHeight: 48,
    radius: undefined,
    iconSize: 20,
    background: colors.fauxCharcoal,
    text: colors.white,
    placeholder: colors.greyLightest,
    placeholderFont: Fonts.OpenSansSemiBold600,
    magnifier: colors.white,
    clearDisc: colors.white,
    clearCross: colors.charcoalbase,
    buttonIcon: colors.skyLight,
  },
  Light: {
    boxHeight: 40,
    fieldHeight: 40,
    radius: 10,
    iconSize: 16,
    background: colors.skyLight,
    text: colors.charcoalDark,
    placeholder: colors.greyLighter,
    placeholderFont: Fonts.OpenSansRegular400,
    magnifier: colors.greyLight,
    clearDisc: colors.charcoalbase,
    clearCross: colors.white,
    buttonIcon: colors.charcoalbase,
  },
};

const styles = StyleSheet.create({
  box: { justifyContent: 'center', marginHorizontal: theme.margin, marginVertical: theme.margin - 4 },
  magnifier: { padding: 10 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  button: { paddingLeft: 8, paddingRight: 10 },
  assistant: { paddingLeft: 0, paddingRight: 4 },
  clearDisc: { borderRadius: 10 },
});
