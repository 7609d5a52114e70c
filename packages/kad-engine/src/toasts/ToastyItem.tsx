import { Button, CustomText, Fonts, startMotion, TouchRoom, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import { ButtonVariant, ToastyType } from '../constants';
import { CloseIcon } from '../icons/CloseIcon';
import { ErrorIcon, InfoIcon, SuccessIcon, WarningIcon } from '../icons/statusIcons';
import type { ToastyConfig } from '../store/ui';

interface ToastyItemProps extends ToastyConfig {
  onDismiss: (id?: string) => void;
}

const icons = new Map<string | undefined, typeof SuccessIcon>([
  [ToastyType.Success, SuccessIcon],
  [ToastyType.Warning, WarningIcon],
  [ToastyType.Error, ErrorIcon],
  [ToastyType.Info, InfoIcon],
]);

export function ToastyItem({ id, onDismiss, ...toasty }: ToastyItemProps) {
  const motion = useMotion(toasty.isVisible ?? true);
  const Icon = icons.get(toasty.type);
  return (
    <Animated.View style={motion} testID={`toasty-item-container-${id}`}>
      <View style={styles.card} testID={`toasty-item-${id}`}>
        {toasty.customIcon ? (
          <View testID={`toasty-custom-icon-${id}`}>{toasty.customIcon}</View>
        ) : (
          toasty.type !== ToastyType.None && <View testID={`toasty-icon-${id}`}>{Icon && <Icon />}</View>
        )}
        <View style={styles.message} testID={`toasty-message-container-${id}`}>
          <Message value={toasty.message} />
        </View>
        <Action id={id} {...toasty} />
        {toasty.hasDismissButton && (
          <Pressable
            role="button"
            aria-label="Close"
            style={styles.close}
            testID={`toasty-dismiss-button-${id}`}
            onPress={() => onDismiss(id)}
          >
            <TouchRoom />
            <CloseIcon />
          </Pressable>
        )}
      </View>
    </Animated.View>
  );
}

function Message({ value }: { value: ToastyConfig['message'] }) {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  return (
    <CustomText value={value} fontSize={14} fontFamily={Fonts.OpenSansSemiBold600} fontColor={theme.colors.greyLight} />
  );
}

function Action({ id, primaryAction, primaryActionTitle, primaryActionButtonVariant }: ToastyConfig) {
  if (!primaryAction || !primaryActionTitle || !primaryActionButtonVariant) return null;
  const isSecondary = primaryActionButtonVariant === ButtonVariant.SecondaryAction;
  return (
    <View style={styles.action} testID={`toasty-action-wrapper-${id}`}>
      <Button
        title={primaryActionTitle}
        width={100}
        height={35}
        borderRadius={15}
        fontSize={12}
        fontFamily={Fonts.OpenSansExtraBold800}
        titleColor="white"
        buttonColor={isSecondary ? theme.colors.raDerizuFauxSalmon : theme.colors.brindleTeal}
        testID={`toasty-action-button-${id}`}
        onPress={() => primaryAction()}
      />
    </View>
  );
}

/** Slides in from above and fades in, and out the same way. */
function useMotion(isVisible: boolean) {
  const [{ offset, opacity }] = useState(() => ({ offset: new Animated.Value(-167), opacity: new Animated.Value(0) }));
  useEffect(() => {
    const to = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
      Animated.timing(value, { toValue, duration, delay, easing: quadratic, useNativeDriver: Platform.OS !== 'web' });
    const motion = isVisible
      ? [to(offset, 0, 250), to(opacity, 1, 260, 140)]
      : [to(opacity, 0, 110), to(offset, -400, 250, 5)];
    return startMotion(Animated.parallel(motion), () => {
      offset.setValue(0);
      opacity.setValue(isVisible ? 1 : 0);
    });
  }, [isVisible, offset, opacity]);
  return { opacity, transform: [{ translateY: offset }] };
}

const quadratic = Easing.inOut(Easing.quad);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: theme.colors.white,
    boxShadow: '0 4px 16px rgba(22, 28, 35, 0.18)',
  },
  message: { flex: 1 },
  action: { maxWidth: 192 },
  close: { width: 16, alignSelf: 'flex-start' },
});
