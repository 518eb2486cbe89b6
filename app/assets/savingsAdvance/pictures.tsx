/*
 * Two more account icons from the shared factory, with `size` in design units.
 */
import { accountIcon } from '../savings/pictures'

export const FixedSavingsIcon = accountIcon('Lock', '#2F80ED')
export const TargetSavingsIcon = accountIcon('AutoSave', '#FF8A3D')
