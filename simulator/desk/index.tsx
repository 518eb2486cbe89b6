import { render } from 'react-native-web'
import type { Address } from '../address'
import { Desk } from './Desk'
import './desk.css'

/** If the URL has no page, the savings home opens. */
export const openDesk = (address: Address, root: HTMLElement) =>
  render(<Desk first={{ ...address, page: address.page || 'SavingHome' }} />, root)
