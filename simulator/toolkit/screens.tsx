import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'

interface FullWindowOverlayProps {
  unstable_accessibilityContainerViewIsModal?: boolean
  children?: ReactNode
}

/** Covers the window of an iPhone, including the host's views. Only its children receive touches. */
export const FullWindowOverlay = ({
  unstable_accessibilityContainerViewIsModal: isModal = true,
  children,
}: FullWindowOverlayProps) =>
  createPortal(
    <div className="windowOverlay" {...(isModal && { role: 'dialog', 'aria-modal': true })}>
      {children}
    </div>,
    document.body,
  )
