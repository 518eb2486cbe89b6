export { CheckList, CheckListContext, CheckListItem, type CheckListProps } from './CheckList'
export { List, ListHeader } from './List'
export { ListItem, type ListItemProps } from './ListItem'
