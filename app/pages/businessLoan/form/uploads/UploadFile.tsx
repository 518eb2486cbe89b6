import { uploadPhotoFrom } from 'app/bridge/photo'
import { SelectUploadType, type SelectUploadTypeHandle } from 'app/components'
import { ok_num, useIsOpen, usePause } from 'app/utils'
import { Box, Text, Toast, useLatest } from 'design-kit'
import { type ReactNode, useRef } from 'react'
import { type UploadingChange, useUploading } from '../../../loan/components/FileUpload/useUploading'
import { type ImagePreviewHandle, ImagePreviewModal } from './ImagePreviewModal'
import { BACKED_OUT, explainPdfFailure, UPLOAD_MESSAGES, uploadPdf } from './pdfUpload'
import { EmptySlot, FileTile, type RadiusToken, RemoveMark, SpinnerTile, TileLabel } from './tiles'

export interface UploadFileProps {
  /** "image" for photos; any other value means PDF files. */
  fileType?: string
  /** Shows a row of files from `values`, instead of the one in `value`. */
  multiple?: boolean
  value?: string
  values?: string[]
  /** Gets "" when the merchant starts to take a new photo. */
  onChange?: (address: string) => void
  onChangeMultiple?: (addresses: string[]) => void
  /** Called with true after an upload, and with false after a failed one and when the upload of a PDF starts. */
  callBack?: (isDone: boolean) => void
  /** Do not submit while this reports true: the form still has the file that is being replaced. */
  onUploadingChange?: UploadingChange
  maxFiles?: number
  /** Only shown in the caption. The parent has to enforce it. */
  minFiles?: number
  /** The caption below a row. */
  allowedFilesText?: string
  /** The width and height of a tile, in design units. */
  size?: number
  borderRadius?: RadiusToken
  flexWrap?: 'wrap' | 'nowrap'
  /** Shown after the tiles, in the same row. */
  children?: ReactNode
}

/** Uploads photos or PDF files through the host. The parent stores their addresses. */
export function UploadFile(props: UploadFileProps) {
  const { fileType, multiple, value, values = [], maxFiles = Infinity, minFiles, flexWrap = 'wrap' } = props
  const { size = 120, borderRadius = 'borderRadiusX6' } = props
  const isImage = fileType === 'image'
  const latest = useLatest(props)
  const isOpen = useIsOpen()
  const pause = usePause()
  const { run, runPhoto, isUploading, isShownByHost } = useUploading(props.onUploadingChange)
  const source = useRef<SelectUploadTypeHandle>(null)
  const preview = useRef<ImagePreviewHandle>(null)

  function succeed(address?: string) {
    if (!address || !isOpen.current) return
    const { values = [], onChange, onChangeMultiple, callBack } = latest.current
    if (multiple) onChangeMultiple?.([...values, address])
    else onChange?.(address)
    callBack?.(true)
  }

  function failPhoto(failure: unknown) {
    if (!isOpen.current || ok_num(failure, 'code') === BACKED_OUT) return
    latest.current.callBack?.(false)
    Toast.hide()
    Toast.bottom({ content: UPLOAD_MESSAGES.UPLOAD_FAILED })
  }

  const takePhoto = ({ index }: { index: number }) =>
    void runPhoto(() => {
      latest.current.onChange?.('')
      return uploadPhotoFrom(index, { isPrivate: false, pause }).then(succeed, failPhoto)
    })

  const takePdf = () =>
    run(() => {
      latest.current.callBack?.(false)
      return uploadPdf()
    }).then(succeed, failure => {
      latest.current.callBack?.(false)
      return explainPdfFailure(failure)
    })

  const start = () => (isImage ? source.current?.show() : void takePdf())
  const look = { size, borderRadius }
  const isSpinning = isUploading || (!!multiple && isShownByHost)
  const slot = isSpinning ? (
    <SpinnerTile {...look} />
  ) : (
    <EmptySlot {...look} label={isImage ? 'Add photo' : 'Add PDF'} onPress={start} />
  )
  const tile = (address: string, control: ReactNode, key?: string) => (
    <FileTile
      key={key}
      {...look}
      picture={isImage ? address : undefined}
      onPreview={() => preview.current?.show(address)}
    >
      {control}
    </FileTile>
  )
  const remove = (place: number) => props.onChangeMultiple?.(values.filter((_, index) => index !== place))
  const caption = props.allowedFilesText ?? (minFiles ? `At least ${minFiles}` : '')

  return (
    <Box>
      <Box flexDirection="row" flexWrap={flexWrap} rowGap="spacingX4">
        <Box flexDirection="row" flexWrap={flexWrap} flexShrink={flexWrap === 'wrap' ? 1 : 0} gap="spacingX4">
          {multiple &&
            values.map((address, place) =>
              tile(address, <RemoveMark onPress={() => remove(place)} />, `${place} ${address}`),
            )}
          {multiple && values.length < maxFiles && slot}
          {!multiple &&
            (value && !isSpinning
              ? tile(value, <TileLabel text={isImage ? 'Retake' : 'Upload'} onPress={start} />)
              : slot)}
        </Box>
        {props.children}
      </Box>
      {multiple && !!caption && (
        <Text variant="fontT2" color="colorTextAssist" marginTop="spacingX3">
          {caption}
        </Text>
      )}
      {isImage && <SelectUploadType ref={source} onChange={takePhoto} />}
      {isImage && <ImagePreviewModal ref={preview} />}
    </Box>
  )
}

export default UploadFile
