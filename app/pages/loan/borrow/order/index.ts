export { RemainUserInfoDialog } from './components/notices'
