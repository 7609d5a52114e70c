/*
 * Gives the pharmacy's sheets one look on top of the app's modal. Visibility belongs to the
 * parent: `onClose` only asks, and the sheet goes once `isVisible` turns false.
 */
import { KadModal } from 'kad-engine';
import type { ReactNode } from 'react';

interface PharmacySheetProps {
  isVisible: boolean;
  title: string;
  /** For the close button, a downward swipe and the system's "back". */
  onClose: () => void;
  children: ReactNode;
}

/**
 * The modal reports both states through `setIsModalShown`; only false is passed on as a close.
 */
export function PharmacySheet({ isVisible, title, onClose, children }: PharmacySheetProps) {
  return (
    <KadModal
      isModalVisible={isVisible}
      title={title}
      fontSize={28}
      displayDivider
      isModalTransparent
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
      handleCloseButton={onClose}
      setIsModalShown={(isShown) => !isShown && onClose()}
    >
      {children}
    </KadModal>
  );
}
