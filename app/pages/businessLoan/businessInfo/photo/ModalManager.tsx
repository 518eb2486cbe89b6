/*
 * Controls two overlays for the premises photo: the guide opens through a boolean in state, the
 * sample viewer through a ref. `useModalManager` owns both and hands out the functions that show
 * and hide them. `ModalManager` draws the overlays, and must receive that hook's `modalState` and
 * `largeImageRef` for those functions to have an effect.
 */
import { type Ref, useRef, useState } from 'react'
import { ErrorIcon, type ImagePreviewHandle, ImagePreviewModal, ValidationErrorDialog } from '../../form/uploads'
import { MODAL_TYPES } from '../constants'
import { BusinessPremiseHelpModal } from './BusinessPremiseHelpModal'

export { ErrorIcon, ValidationErrorDialog as PhotoErrorDialog }

export const LargeImageDialog = ({ ref }: { ref: Ref<ImagePreviewHandle> }) => (
  <ImagePreviewModal ref={ref} resizeMode="stretch" />
)

/** The state of a step's `ModalManager`. */
export function useModalManager() {
  const [isGuideOpen, setIsGuideOpen] = useState(false)
  const largeImageRef = useRef<ImagePreviewHandle>(null)
  return {
    modalState: { [MODAL_TYPES.SAMPLE_OF_PREMISE]: isGuideOpen },
    largeImageRef,
    showHelpModal: () => setIsGuideOpen(true),
    hideHelpModal: () => setIsGuideOpen(false),
    // Does nothing while the ref is null, which is the case until the viewer is mounted.
    showSampleImage: (url: string) => largeImageRef.current?.show(url),
    hideSampleImage: () => largeImageRef.current?.hide(),
  }
}

interface ModalManagerProps {
  modalState: Record<string, boolean | undefined>
  largeImageRef: Ref<ImagePreviewHandle>
  onHideHelp: () => void
}

/** The guide to the photo of the premises, and the viewer of its sample. */
export const ModalManager = ({ modalState, largeImageRef, onHideHelp }: ModalManagerProps) => (
  <>
    <BusinessPremiseHelpModal visible={!!modalState[MODAL_TYPES.SAMPLE_OF_PREMISE]} onClose={onHideHelp} />
    <LargeImageDialog ref={largeImageRef} />
  </>
)
