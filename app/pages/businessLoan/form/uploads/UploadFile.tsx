import { uploadPhotoFrom } from 'app/bridge/photo'
import { SelectUploadType, type SelectUploadTypeHandle } from 'app/components'
import { ok_num, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { Box, isIOS, Text, Toast, useLatest } from 'design-kit'
import { type ReactNode, useEffect, useRef, useState } from 'react'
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
  /** While the spinner stands in a file's place, the owner must not send that file. */
  onUploadingChange?: (isUploading: boolean) => void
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
  const { run, isRunning } = useOneAtATime()
  const [isAwaitingPhoto, setIsAwaitingPhoto] = useState(false)
  const source = useRef<SelectUploadTypeHandle>(null)
  const preview = useRef<ImagePreviewHandle>(null)

  useEffect(() => {
    if (!isRunning) return
    latest.current.onUploadingChange?.(true)
    return () => latest.current.onUploadingChange?.(false)
  }, [isRunning])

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

  function takePhoto({ index }: { index: number }) {
    const upload = () => {
      latest.current.onChange?.('')
      setIsAwaitingPhoto(true)
      return uploadPhotoFrom(index, { isPrivate: false, pause })
        .then(succeed, failPhoto)
        .finally(() => setIsAwaitingPhoto(false))
    }
    // On iOS the host shows the upload itself.
    void (isIOS() ? upload() : run(upload))
  }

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
  const isUploading = isRunning || (!!multiple && isAwaitingPhoto)
  const slot = isUploading ? (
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
            (value && !isUploading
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
