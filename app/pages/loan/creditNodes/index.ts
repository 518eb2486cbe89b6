export { CreditPicture } from './components/CreditPicture'
export { PlainPage } from './components/PlainPage'
export { Verdict } from './components/Verdict'
