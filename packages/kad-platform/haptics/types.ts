export type Vibration = 'notificationSuccess' | 'impactMedium';
