/*
 * Shows a square or round picture from an address, with a fallback element. The address is also
 * the `key`, so a new address mounts a fresh image instead of keeping the state of the last one.
 */
import { LoadWithDefaultImage } from 'app/components'
import { px } from 'design-kit'
import type { ReactElement } from 'react'

type SecurityPictureProps = {
  uri?: string
  /** Design units. */
  size: number
  round?: boolean
  /** Shown if the address is missing or fails. */
  fallback?: ReactElement
}

export const SecurityPicture = ({ uri, size, round, fallback }: SecurityPictureProps) => (
  <LoadWithDefaultImage
    key={uri}
    source={{ uri }}
    fallback={fallback}
    style={{ width: px(size), height: px(size), borderRadius: round ? px(size / 2) : 0 }}
  />
)
