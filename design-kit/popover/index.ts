/*
 * Joins the menu to the bubble as `Popover.Items`, so one import serves both.
 */
import { Popover as Bubble } from './Popover'
import { PopoverItems } from './PopoverItems'

export const Popover = Object.assign(Bubble, { Items: PopoverItems })
export type { PopoverHandle, PopoverProps } from './Popover'
export type { PopoverChoice, PopoverItem, PopoverItemsProps } from './PopoverItems'
