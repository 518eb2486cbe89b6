import { TitledCard } from 'app/components'
import type { ComponentProps } from 'react'

/** A card of the pages that take the theme's colours. */
export const PlainCard = (props: ComponentProps<typeof TitledCard>) => <TitledCard marginTop="spacingX6" {...props} />
