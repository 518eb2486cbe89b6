/*
 * Shows the photos of one certificate as removable tiles, with a further tile for adding. That
 * tile opens a source sheet, whose choice starts the upload; the resulting address is appended and
 * the new list goes to the parent. The parent owns the list, so a photo appears or disappears only
 * when changed `photos` come back.
 */
import { uploadPhotoFrom } from 'app/bridge/photo'
import { PrivateImage, SelectUploadType, type SelectUploadTypeHandle } from 'app/components'
import { toastFailure } from 'app/request'
import { AdaptStyleSheet, pxToDp, usePause } from 'app/utils'
import { Box, IconFont, px, Text, useLatest, useTheme } from 'design-kit'
import { type ReactNode, useRef } from 'react'
import { TouchableOpacity } from 'react-native'
import { AddTile, type UploadingChange, useUploading } from '../../../components/FileUpload'
import { MAX_PHOTOS } from '../constants'
import { FieldTitle } from './fields'

interface PhotoListProps {
  title: string
  hint: string
  /** Shown below the hint. */
  link?: ReactNode
  photos?: string[]
  isLocked?: boolean
  /** Removing a photo also removes its copies. */
  removesCopies?: boolean
  onChange?: (photos: string[]) => void
  onUploadingChange: UploadingChange
}

/** The photos of one certificate, in private storage. A failed upload does not change the list. */
export function PhotoList({ title, hint, link, photos = [], isLocked, removesCopies, ...listeners }: PhotoListProps) {
  const { onChange, onUploadingChange } = listeners
  const { colors } = useTheme()
  const pause = usePause()
  const source = useRef<SelectUploadTypeHandle>(null)
  const { runPhoto, isUploading } = useUploading(onUploadingChange)
  // An upload can outlast several renders. Reading list and listener when it ends keeps what
  // changed in the meantime: if a is removed from [a, b] while c uploads, the result is [b, c] and
  // not [a, b, c].
  const latest = useLatest({ photos, onChange })
  const tile = [styles.tile, { backgroundColor: colors.colorBackgroundGray }]

  // A result without an address leaves the list as it is. The error is handled inside the
  // callback, so a failed upload does not reach `runPhoto` as a rejection.
  const add = ({ index }: { index: number }) =>
    void runPhoto(() =>
      uploadPhotoFrom(index, { isPrivate: true, pause }).then(
        address => address && latest.current.onChange?.([...latest.current.photos, address]),
        error => toastFailure(error, 'Photo upload failed, please try again'),
      ),
    )
  // For [a, b, a], removing place 0 leaves [b] with `removesCopies` and [b, a] without it.
  // `filter` builds a new array, so the parent's own list is not changed.
  const remove = (place: number) =>
    onChange?.(photos.filter((photo, at) => (removesCopies ? photo !== photos[place] : at !== place)))

  // The tile keys join address and place, because the same address may occur twice and would then
  // give duplicate keys. The add tile goes once the list reaches `MAX_PHOTOS`.
  return (
    <Box>
      <FieldTitle>{title}</FieldTitle>
      <Box
        padding="spacingX6"
        borderWidth={1}
        borderColor="colorSeparateLine"
        borderRadius="borderRadiusX4"
        style={isLocked && styles.locked}
      >
        <Box flexDirection="row" flexWrap="wrap" gap="spacingX4">
          {photos
            .map((photo, at) => ({ key: `${photo}-${at}`, photo, at }))
            .map(({ key, photo, at }) => (
              <Box key={key} style={tile}>
                <PrivateImage privateUri={photo} resizeMode="cover" style={styles.tile} />
                <TouchableOpacity
                  accessibilityRole="button"
                  aria-label="Remove photo"
                  hitSlop={12}
                  disabled={isLocked}
                  style={styles.remove}
                  onPress={() => remove(at)}
                >
                  <IconFont name="close" size={px(12)} color={colors.iconWhite} />
                </TouchableOpacity>
              </Box>
            ))}
          {photos.length < MAX_PHOTOS && (
            <AddTile
              label={`Add ${title}`}
              isUploading={isUploading}
              isLocked={isLocked}
              style={tile}
              onPress={() => source.current?.show()}
            />
          )}
        </Box>
        <Text variant="fontT2" fontWeight="600" color="colorTextMain" marginTop="spacingX6">
          {hint}
        </Text>
        {link}
      </Box>
      <SelectUploadType ref={source} onChange={add} />
    </Box>
  )
}

/**
 * `as const` keeps the literal types; plain strings would not fit the style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * `locked` takes touches from everything inside the frame, the link included.
 */
const styles = AdaptStyleSheet.create({
  locked: { opacity: 0.4, pointerEvents: 'none' },
  tile: { ...centred, width: 72, height: 72, borderRadius: pxToDp(4), overflow: 'hidden' },
  remove: {
    ...centred,
    position: 'absolute',
    top: 0,
    right: 0,
    width: 16,
    height: 16,
    borderBottomLeftRadius: pxToDp(4),
    backgroundColor: 'rgba(0,0,0,.5)',
  },
})
