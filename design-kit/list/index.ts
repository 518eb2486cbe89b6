export { CheckList, CheckListContext, CheckListItem, type CheckListItemProps, type CheckListProps } from './CheckList'
export { List, ListHeader, type ListHeaderProps, type ListProps } from './List'
export { ListItem, type ListItemProps } from './ListItem'
