import { Box, type ColorToken, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Image, Pressable, StyleSheet } from 'react-native'
import { SamplePhotoTile, SampleSheet, UploadFile } from '../../form/uploads'
import type { ProofInfo } from './model'

export const DEFAULT_FILE_UPLOAD_CONFIG = { minFiles: 1, maxFiles: 3, fileType: 'pdf', size: 72 }

interface Requirement {
  icon?: string
  text?: string
  color?: string
}

export function DocumentRequirementsList({ title, requirements }: { title?: string; requirements: Requirement[] }) {
  const { colors } = useTheme()
  return (
    <Box gap="spacingX4" padding="spacingX4" borderRadius="borderRadiusX4" backgroundColor="colorPrimarySecondary">
      <Text variant="fontT2" color="colorTextNormal">
        {title}
      </Text>
      {requirements.map(({ icon, text, color }) => (
        <Flex key={`${icon} ${text}`} gap="spacingX4">
          {!!icon && <Image source={{ uri: icon }} style={styles.icon} />}
          <Text variant="fontT2" style={[styles.rest, { color: colors[color as ColorToken] ?? colors.colorLink }]}>
            {text}
          </Text>
        </Flex>
      ))}
    </Box>
  )
}

interface DocumentUploadSectionProps {
  proofInfo: ProofInfo
  selected: boolean
  files: string[]
  onToggle: (type: number) => void
  onFilesChange: (type: number, files: string[]) => void
  onUploadingChange?: (isUploading: boolean) => void
  onShowSample: (sampleProof: string) => void
}

/** One type of document. Its files only show while it is ticked. */
export function DocumentUploadSection({
  proofInfo: { type, subTitle, desc, sampleProof },
  selected,
  files,
  onToggle,
  onFilesChange,
  onUploadingChange,
  onShowSample,
}: DocumentUploadSectionProps) {
  const { colors } = useTheme()
  const { minFiles, maxFiles, size } = DEFAULT_FILE_UPLOAD_CONFIG
  return (
    <Box>
      <Pressable
        accessibilityRole="checkbox"
        aria-checked={selected}
        onPress={() => onToggle(type)}
        style={styles.header}
      >
        <Text variant="fontT2" color="colorTextMain" style={styles.rest}>
          {subTitle}
        </Text>
        <IconFont
          name={selected ? 'CheckboxFill' : 'CheckboxOutline'}
          size={px(20)}
          color={selected ? colors.colorPrimary : colors.colorTextDisable}
        />
      </Pressable>
      {selected && (
        <Box gap="spacingX4" paddingBottom="spacingX6" borderBottomWidth={1} borderBottomColor="colorSeparateLine">
          {!!desc && (
            <Text variant="fontT2" color="colorTextNormal">
              {desc}
            </Text>
          )}
          <UploadFile
            {...DEFAULT_FILE_UPLOAD_CONFIG}
            multiple
            flexWrap="nowrap"
            values={files}
            allowedFilesText={`${minFiles}-${maxFiles} files allowed`}
            onChangeMultiple={list => onFilesChange(type, list)}
            onUploadingChange={onUploadingChange}
          >
            {!!sampleProof && (
              <Pressable accessibilityRole="button" onPress={() => onShowSample(sampleProof)}>
                <SamplePhotoTile
                  url={sampleProof}
                  size={size}
                  labelContainerStyle={styles.bar}
                  labelTextStyle={styles.label}
                />
              </Pressable>
            )}
          </UploadFile>
        </Box>
      )}
    </Box>
  )
}

export const DescriptionModal = (props: { visible: boolean; sampleProof?: string; onClose: () => void }) => (
  <SampleSheet
    {...props}
    title="Upload Proof of Business Address"
    description="Sample for reference only. You may upload other similar files containing the following information."
  />
)

const styles = StyleSheet.create({
  icon: { width: px(16), height: px(16) },
  rest: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: px(12), paddingVertical: px(12) },
  bar: { height: px(16) },
  label: { fontSize: px(10), lineHeight: px(13), fontWeight: '500' },
})
