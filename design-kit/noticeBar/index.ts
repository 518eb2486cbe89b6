export { AnimatedNotice, type AnimatedNoticeProps, DEFAULT_DURATION, NOTICE_BAR_HEIGHT } from './AnimatedNotice'
export { NoticeBar, type NoticeBarProps } from './NoticeBar'
