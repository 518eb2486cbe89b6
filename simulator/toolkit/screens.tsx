import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'

interface FullWindowOverlayProps {
  unstable_accessibilityContainerViewIsModal?: boolean
  children?: ReactNode
}

/** Lies on the window of an iPhone, above the host's views too. Only what it holds takes touches. */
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
