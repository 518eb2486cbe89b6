import { Card } from 'app/components'
import type { ComponentProps } from 'react'

/** A card of the pages that take the theme's colours. */
export const PlainCard = (props: ComponentProps<typeof Card>) => <Card marginTop="spacingX6" {...props} />
