import { Button, type ButtonProps, px } from 'design-kit'
import { BonusPill } from './parts'

/** A page's main button, with a green label at its corner. */
export const BadgedButton = ({ badge, ...props }: ButtonProps & { badge?: string }) => (
  <Button block {...props} mark={badge ? <BonusPill text={badge} /> : undefined} markStyle={{ top: -px(8) }} />
)
