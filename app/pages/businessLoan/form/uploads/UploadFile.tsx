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
  /** "image" for photos; anything else takes PDF files. */
  fileType?: string
  /** A row of files, in `values`, instead of the one in `value`. */
  multiple?: boolean
  value?: string
  values?: string[]
  /** Also gets "" when the merchant sets out for a new photo. */
  onChange?: (address: string) => void
  onChangeMultiple?: (addresses: string[]) => void
  /** True after an upload; false when one fails, and when that of a PDF starts. */
  callBack?: (isDone: boolean) => void
  /** While a file is on its way, the owner must not send the one that it replaces. */
  onUploadingChange?: UploadingChange
  maxFiles?: number
  /** The owner enforces it; here it only goes into the caption. */
  minFiles?: number
  /** The caption under a row. */
  allowedFilesText?: string
  /** Of a tile's side, in design units. */
  size?: number
  borderRadius?: RadiusToken
  flexWrap?: 'wrap' | 'nowrap'
  /** Stands behind the tiles, in their row. */
  children?: ReactNode
}

/** Takes photos or PDF files through the host. The owner keeps their addresses. */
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
