import { Button, CustomText, Fonts, ModalLayer, TouchRoom, theme } from 'kad-ui-library';
import type { ComponentProps, ReactNode } from 'react';
import { Children, isValidElement, useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { CloseIcon } from '../icons/CloseIcon';
import { useStoreActions, useStoreState } from '../store/hooks';
import type { ModalConfig } from '../store/ui';
import { announceMessage } from '../text/speech';

type TextElementProps = { value?: ReactNode; children?: ReactNode };

/** The app's one dialog. A button only runs its action: the action has to close the dialog. */
export function Modal() {
  const config = useStoreState((state) => state.ui.modal.config);
  const hideModal = useStoreActions((actions) => actions.ui.modal.hideModal);

  useEffect(() => {
    if (config.isVisible) announceMessage('Alert');
  }, [config]);

  const dismiss = () => {
    if (config.dismissable) hideModal();
  };
  return (
    <ModalLayer
      kind="dialog"
      transparent
      visible={config.isVisible === true}
      onRequestClose={dismiss}
      aria-label={nameOf(config)}
    >
      <View style={[styles.screen, config.isNotification && styles.atBottom]}>
        <View
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          onStartShouldSetResponder={({ nativeEvent }) => nativeEvent.touches.length === 1}
          onResponderRelease={dismiss}
          testID="modal-backdrop"
        />
        <View style={styles.card}>{config.customModal ?? <Content {...config} />}</View>
      </View>
    </ModalLayer>
  );
}

function nameOf({ title, message, bodyContent }: ModalConfig) {
  const texts = [wordsIn(title), typeof message === 'string' && message];
  return texts.filter(Boolean).join('. ') || wordsIn(bodyContent) || 'Alert';
}

const wordsIn = (node: ReactNode): string =>
  Children.toArray(node)
    .map((child) =>
      isValidElement<TextElementProps>(child) ? wordsIn(child.props.value ?? child.props.children) : child,
    )
    .join('');

function Content(config: ModalConfig) {
  const { headerContent, header, title, message, bodyContent, isNotification, onBodyPressAction } = config;
  const body = isEmpty(bodyContent) ? message : bodyContent;
  const textAlign = isNotification ? 'left' : 'center';
  return (
    <ScrollView bounces={false} style={styles.content}>
      {headerContent && <View style={styles.headerContent}>{headerContent}</View>}
      <TextOrView {...titleLook} value={header} textAlign={textAlign} style={styles.header} />
      <View style={[styles.titleRow, !isEmpty(title) && isEmpty(body) && styles.withoutBody]}>
        <View style={styles.title}>
          <TextOrView {...titleLook} value={title} textAlign={textAlign} />
        </View>
        {isNotification && (
          <Pressable
            role="button"
            aria-label="Close"
            testID="modal-close-action"
            onPress={() => config.onCloseAction?.()}
          >
            <TouchRoom />
            <CloseIcon width={15} height={15} />
          </Pressable>
        )}
      </View>
      {!isEmpty(body) && (
        <Body onPress={onBodyPressAction}>
          {isEmpty(bodyContent) ? (
            <View style={styles.message}>
              <TextOrView value={message} fontSize={14} fontColor={theme.colors.greyLight} textAlign={textAlign} />
            </View>
          ) : (
            bodyContent
          )}
        </Body>
      )}
      <Actions {...config} />
    </ScrollView>
  );
}

function Body({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  if (!onPress) return <View style={styles.body}>{children}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={styles.body}>
      {children}
    </Pressable>
  );
}

function Actions(config: ModalConfig) {
  const { primaryActionText, secondaryActionText } = config;
  if (!primaryActionText && !secondaryActionText) return null;
  return (
    <View style={styles.actions}>
      {primaryActionText ? (
        <Button
          {...buttonShape}
          title={primaryActionText}
          fontFamily={Fonts.OpenSansExtraBold800}
          buttonColor={config.primaryButtonColor || theme.colors.brindleTeal}
          titleColor={config.primaryButtonTextColor || theme.colors.white}
          testID="modal-primary-action"
          onPress={() => config.primaryAction?.()}
        />
      ) : null}
      {secondaryActionText ? (
        <Button
          {...buttonShape}
          title={secondaryActionText}
          fontFamily={Fonts.OpenSansBold700}
          buttonColor={config.secondaryButtonColor || theme.colors.white}
          titleColor={config.secondaryButtonTextColor || theme.colors.charcoalbase}
          testID="modal-secondary-action"
          onPress={() => config.secondaryAction?.()}
        />
      ) : null}
    </View>
  );
}

function TextOrView({ value, ...look }: Omit<ComponentProps<typeof CustomText>, 'value'> & { value: ReactNode }) {
  if (isEmpty(value)) return null;
  return typeof value === 'string' || typeof value === 'number' ? <CustomText value={value} {...look} /> : value;
}

const isEmpty = (value: ReactNode) => value === undefined || value === null || value === '' || value === false;

const titleLook = {
  accessibilityRole: 'header',
  fontFamily: Fonts.OpenSansBold700,
  fontSize: 16,
  fontColor: theme.colors.charcoalbase,
} as const;

const buttonShape = { width: '100%', height: 56, borderRadius: 15, fontSize: 16 } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  atBottom: { justifyContent: 'flex-end', paddingBottom: 50 },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  card: {
    width: '92%',
    maxWidth: 480,
    maxHeight: '88%',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: theme.colors.white,
  },
  content: { flexGrow: 0 },
  headerContent: { overflow: 'hidden', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  header: { marginTop: 24, marginHorizontal: 17 },
  titleRow: { flexDirection: 'row', alignItems: 'center', marginTop: 24, marginHorizontal: 17 },
  withoutBody: { marginBottom: 16 },
  title: { flex: 1 },
  body: { marginVertical: 16 },
  message: { marginHorizontal: 16 },
  actions: { gap: 8, marginHorizontal: 24, marginBottom: 16 },
});
