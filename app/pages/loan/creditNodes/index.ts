export { Picture } from './components/Picture'
export { PlainPage } from './components/PlainPage'
export { Verdict } from './components/Verdict'
