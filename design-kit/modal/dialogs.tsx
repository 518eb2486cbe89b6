import { type ComponentType, type Ref, useRef } from 'react'
import { createSlot, type Slot } from '../overlay/portal'
import {
  AlertContainer,
  type AlertLook,
  type AlertProps,
  ConfirmContainer,
  type ConfirmLook,
  type ConfirmProps,
  type DialogControls,
} from './Confirm'
import { PromptContainer, type PromptProps } from './Prompt'
import { TipContainer, type TipProps } from './Tip'

export type DialogHandle = {
  /** Undefined when there was no screen to show the dialog on. */
  key?: number
  /** Removes the open dialog of this kind at once, without its animation and without a callback. */
  close: () => void
}

const slots = { alert: createSlot(), confirm: createSlot(), prompt: createSlot(), tip: createSlot() }

type Ends = { onAnimationEnd?: (opened: boolean) => void }

function open<Props extends object>(slot: Slot, Dialog: ComponentType<Props & Ends>, props: Props): DialogHandle {
  const removeWhenClosed = (opened: boolean) => {
    if (!opened) slot.remove(key)
  }
  const key = slot.open(<Dialog {...props} onAnimationEnd={removeWhenClosed} />)
  return { key, close: key === undefined ? () => {} : slot.close }
}

export const alert = (props: AlertProps) => open(slots.alert, AlertContainer, props)
export const confirm = (props: ConfirmProps) => open(slots.confirm, ConfirmContainer, props)
export const prompt = (props: PromptProps) => open(slots.prompt, PromptContainer, props)
export const tip = (props: TipProps) => open(slots.tip, TipContainer, props)

/** Runs the action when the open dialog of that kind has closed completely: until then another one would not open. */
export const whenDialogGone = (kind: keyof typeof slots, action: () => void) => slots[kind].whenFree(action)

/** Removes every dialog that was opened by a call. */
export function hide() {
  for (const slot of Object.values(slots)) slot.close()
}

export type DialogController<Props, Look> = {
  show: (props: Props) => void
  /** Asks the dialog to close, as its close control does. */
  close: () => void
  update: (patch: Look) => void
}

function useDialog<Props extends object, Look>(
  slot: Slot,
  Dialog: ComponentType<Props & Ends & { ref?: Ref<DialogControls<Look>> }>,
): DialogController<Props, Look> {
  const shown = useRef<DialogControls<Look>>(null)
  return {
    show: props => void open(slot, Dialog, { ...props, ref: shown }),
    close: () => shown.current?.onClose(),
    update: patch => shown.current?.update(patch),
  }
}

export const useAlertModal = () => useDialog<AlertProps, AlertLook>(slots.alert, AlertContainer)
export const useConfirmModal = () => useDialog<ConfirmProps, ConfirmLook>(slots.confirm, ConfirmContainer)
