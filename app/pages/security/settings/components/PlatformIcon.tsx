/*
 * Draws a platform's round icon and gives SecurityPicture a bill picture as its fallback.
 */
import { BillPicture } from 'app/assets/order/pictures'
import { px } from 'design-kit'
import { SecurityPicture } from '../../components/SecurityPicture'

export const PlatformIcon = ({ uri, size }: { uri?: string; size: number }) => (
  <SecurityPicture round uri={uri} size={size} fallback={<BillPicture size={px(size)} />} />
)
