import { render } from 'react-native-web'
import type { Address } from '../address'
import { Desk } from './Desk'
import './desk.css'

export const openDesk = (address: Address, root: HTMLElement) => render(<Desk first={address} />, root)
