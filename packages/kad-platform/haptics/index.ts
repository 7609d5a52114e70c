import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';
import type { Vibration } from './types';

export const vibrate = (vibration: Vibration) =>
  vibration === 'impactMedium'
    ? impactAsync(ImpactFeedbackStyle.Medium)
    : notificationAsync(NotificationFeedbackType.Success);
