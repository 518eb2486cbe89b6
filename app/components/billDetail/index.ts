export * from './format'
export { LeftRightRow, type LeftRightRowProps, ValueLine } from './LeftRightRow'
export {
  actionIcon,
  type LeftRightItemProps,
  OrderWordLeftRightCommonItem,
  SubValue,
} from './OrderWordLeftRightCommonItem'
export { inkOf, RunText } from './RunText'
