export const ModalPresentationStyles = {
  FullScreen: 'fullScreen',
  PageSheet: 'pageSheet',
  FormSheet: 'formSheet',
  OverFullScreen: 'overFullScreen',
} as const;
export type ModalPresentationStyles = (typeof ModalPresentationStyles)[keyof typeof ModalPresentationStyles];
