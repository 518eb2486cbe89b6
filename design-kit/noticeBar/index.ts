export { AnimatedNotice, DEFAULT_DURATION, NOTICE_BAR_HEIGHT } from './AnimatedNotice'
export { NoticeBar, type NoticeBarProps } from './NoticeBar'
