/*
 * Shows a row of file slots and fills them with photos or PDFs. The add tile opens a dialog of
 * sources; the choice leads to `addPdf` or `addPhoto`, and a finished upload goes through `place`,
 * which checks the limit, fills a slot and reports to `callBack`. The slots are kept twice: as
 * state for rendering, and in a ref for code that runs between renders. Changes must therefore go
 * through `setSlots`, which updates both.
 */
import RNBridge from 'app/bridge'
import { PHOTO_SOURCE, uploadPhotoFrom } from 'app/bridge/photo'
import { PDF_SOURCE, PrivateImage } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { AdaptStyleSheet, ok_str, pxToDp, useIsOpen, usePause } from 'app/utils'
import { Box, Flex, IconFont, isIOS, px, Text, Toast, useLatest, useTheme } from 'design-kit'
import FileText from 'lucide-react-native/icons/file-text'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { ErrorLine } from '../parts'
import type { DialogControls } from '../useDialog'
import { isPdfUrl } from './links'
import { AddTile, DIM, FileUploadTypeDialog, PreviewDialog } from './parts'
import { type UploadingChange, useUploading } from './useUploading'

/** Reports a success with its link, a removal, a failure, and the start of a PDF's upload. */
export type UploadReport = (camera: boolean, pdf: boolean, success: boolean, link?: string, removal?: boolean) => void

/**
 * Lets a parent empty the slots, which it cannot do through `initialUrls` after mounting.
 */
export interface FileUploadHandle {
  /** Does not call `callBack`. */
  clearUploads(): void
}

/** `onUploadingChange` is required unless the files are read-only. */
export type FilesOwner =
  { readOnly: true; onUploadingChange?: undefined } | { readOnly?: false; onUploadingChange: UploadingChange }

export interface FileUploadOptions {
  ref?: Ref<FileUploadHandle>
  title?: string
  subTitle?: string
  maxNums: number
  /** The files in the slots when the component mounts. */
  initialUrls?: string[]
  errorText?: string
  callBack?: UploadReport
  needShowAdd?: boolean
  needShowMaxNums?: boolean
  needShowPdf?: boolean
  /** In design units. */
  paddingHorizontal?: number
  paddingTop?: number
  paddingBottom?: number
}

/** `readOnly`: the files cannot be removed, and none added. */
type FileUploadProps = FileUploadOptions & FilesOwner

/**
 * Slots are told apart by identity and not by link, so the same link may fill two slots and one of
 * them can be removed alone.
 */
interface Slot {
  link: string
  isPdf: boolean
}

// UNCONFIRMED(host): the limit of a PDF's size, and that it counts in bytes.
const PDF_LIMIT_MB = 10
/** The host's picker cannot open while the source sheet is still sliding away. */
const SHEET_LEAVES = 600

/**
 * The limit is passed on as 10 * 1024 * 1024 = 10485760. The result is the address in the host's
 * reply; `addPdf` treats an empty one as a failure.
 */
const uploadPdf = async () =>
  ok_str(
    await RNBridge.nativeBridge({ group: 'file', id: 'upload', args: { sizeLimit: PDF_LIMIT_MB * 1024 * 1024 } }),
    'entry.fileUrl',
  )

/**
 * Code -1 is passed over without a message. Without an argument, as for a reply that has no link,
 * the general message is shown.
 */
function tellOfPdfFailure(failure?: { code?: number; msg?: string }) {
  if (failure?.code === -1) return
  const isTooLarge = String(failure?.msg).includes('sizeLimitError')
  Toast.middle({
    content: isTooLarge ? `The file must be smaller than ${PDF_LIMIT_MB} MB` : 'File upload failed, please try again',
  })
}

/**
 * Hides the current toast before it shows its own.
 */
function tellOfPhotoFailure() {
  Toast.hide()
  Toast[isIOS() ? 'bottom' : 'middle']({ content: 'Photo upload failed, please try again' })
}

/** Slots for photos and PDF files, which the host uploads to private storage. */
export function FileUpload({ ref, maxNums, initialUrls = [], callBack, ...props }: FileUploadProps) {
  const { title, subTitle, readOnly, errorText, needShowAdd = true, needShowMaxNums = true, needShowPdf } = props
  const { paddingHorizontal = 16, paddingTop = 16, paddingBottom = 16 } = props
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  const pause = usePause()
  const isOpen = useIsOpen()
  // An upload can outlast the render that started it, so its outcome goes to the newest
  // `callBack`.
  const report = useLatest(callBack)
  const sources = useRef<DialogControls>(null)
  const preview = useRef<DialogControls<string>>(null)
  const { run, runPhoto, isUploading } = useUploading(props.onUploadingChange)
  // Runs only for the first render: later changes of `initialUrls` have no effect. Empty links are
  // skipped, so they take up no slot.
  const [slots, showSlots] = useState(() => initialUrls.filter(Boolean).map(link => ({ link, isPdf: isPdfUrl(link) })))
  // Two uploads may end before the next render.
  const filled = useRef(slots)
  // The ref is set at once, the state with the next render. With room for 3 and 2 filled, two
  // uploads may end in between: the first raises the ref to 3, and the second finds it full.
  // Judged by the state, both would be let in.
  const setSlots = (next: Slot[]) => {
    filled.current = next
    showSlots(next)
  }
  useImperativeHandle(ref, () => ({ clearUploads: () => setSlots([]) }))

  /**
   * Puts a finished upload into the first empty slot. If there is none, the file is dropped: nobody could see or remove
   * it.
   */
  function place(slot: Slot, camera: boolean) {
    // Once the screen is no longer open, the upload is neither stored nor reported.
    if (!isOpen.current) return
    // An empty link and a full row are both reported as a failure, with `success` false and no
    // link.
    if (!slot.link || filled.current.length >= maxNums) return report.current?.(camera, slot.isPdf, false)
    // Built from the ref, since `slots` may be older here and would lose a file added meanwhile.
    setSlots([...filled.current, slot])
    report.current?.(camera, slot.isPdf, true, slot.link)
  }

  const addPdf = () =>
    run(async () => {
      // The wait lies inside `run`, so it counts as part of the upload.
      await pause(SHEET_LEAVES)
      // Announces the start with the same arguments as a failure, so a listener gets false first
      // and, if all goes well, true with the link afterwards.
      report.current?.(false, true, false)
      // The second handler catches only a failed upload; an error thrown in the first handler is
      // not taken for one.
      await uploadPdf().then(
        link => {
          // Only the message is given here; `place` then reports the failure, because the link is
          // empty.
          if (!link) tellOfPdfFailure()
          place({ link, isPdf: true }, false)
        },
        failure => {
          report.current?.(false, true, false)
          tellOfPdfFailure(failure)
        },
      )
    })

  // Takes the index chosen in the dialog as the photo's source. If the upload ends without a link,
  // nothing is stored, shown or reported; only a rejection counts as a failure.
  function addPhoto(source: number) {
    const camera = source === PHOTO_SOURCE.CAMERA
    return runPhoto(() =>
      uploadPhotoFrom(source, { isPrivate: true, pause }).then(
        link => link && place({ link, isPdf: false }, camera),
        () => {
          report.current?.(camera, false, false)
          tellOfPhotoFailure()
        },
      ),
    )
  }

  function remove(slot: Slot) {
    // A second tap before the next render finds the slot already gone from the ref, so one removal
    // is reported only once.
    if (!filled.current.includes(slot)) return
    setSlots(filled.current.filter(each => each !== slot))
    // A removal is told from a failure by the last argument, and it carries the link of the file
    // that has gone. `camera` is false here even for a photo that was taken with it.
    callBack?.(false, slot.isPdf, false, slot.link, true)
  }

  // Shared by the filled slots and the add tile, so that they have the same size and background.
  const tile = [styles.tile, { backgroundColor: colors.colorBackgroundGray }]
  return (
    <View
      style={{ paddingHorizontal: px(paddingHorizontal), paddingTop: px(paddingTop), paddingBottom: px(paddingBottom) }}
    >
      {(!!title || needShowMaxNums) && (
        <Flex justifyContent="space-between" marginBottom="spacingX2">
          <Text variant="fontT3_M" color="colorTextMain">
            {title}
          </Text>
          {needShowMaxNums && <Text variant="fontT2" color="colorTextAssist">{`${slots.length}/${maxNums}`}</Text>}
        </Flex>
      )}
      {!!subTitle && (
        <Text variant="fontT2" color="colorTextAssist" marginBottom="spacingX4">
          {subTitle}
        </Text>
      )}
      <Box flexDirection="row" flexWrap="wrap" gap="spacingX4">
        {slots
          .map((slot, at) => ({ key: `${slot.link}-${at}`, slot }))
          .map(({ key, slot }) => (
            <View key={key} style={tile}>
              {slot.isPdf ? (
                <>
                  <FileText size={px(32)} strokeWidth={1.5} color={primaryColor} />
                  <Text variant="fontT2" style={{ color: primaryColor }}>
                    PDF
                  </Text>
                </>
              ) : (
                <TouchableOpacity
                  accessibilityRole="button"
                  aria-label="View photo"
                  onPress={() => preview.current?.show(slot.link)}
                >
                  <PrivateImage isPrivate privateUri={slot.link} resizeMode="cover" style={styles.tile} />
                </TouchableOpacity>
              )}
              {!readOnly && (
                <TouchableOpacity
                  accessibilityRole="button"
                  aria-label="Remove file"
                  hitSlop={12}
                  style={styles.remove}
                  onPress={() => remove(slot)}
                >
                  <IconFont name="close" size={px(14)} color={colors.iconWhite} />
                </TouchableOpacity>
              )}
            </View>
          ))}
        {needShowAdd && !readOnly && slots.length < maxNums && (
          <AddTile label="Add file" isUploading={isUploading} style={tile} onPress={() => sources.current?.show()} />
        )}
      </Box>
      <ErrorLine text={errorText} />
      <FileUploadTypeDialog
        ref={sources}
        needShowPdf={needShowPdf}
        onChange={({ index }) => void (index === PDF_SOURCE ? addPdf() : addPhoto(index))}
      />
      <PreviewDialog ref={preview} />
    </View>
  )
}

/**
 * `as const` keeps the literal types: as plain strings, the values would not fit the style types
 * when spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = AdaptStyleSheet.create({
  tile: { ...centred, width: 88, height: 88, borderRadius: pxToDp(8), overflow: 'hidden' },
  remove: {
    ...centred,
    backgroundColor: DIM,
    position: 'absolute',
    top: 0,
    right: 0,
    width: 20,
    height: 20,
    borderBottomLeftRadius: pxToDp(6),
  },
})
