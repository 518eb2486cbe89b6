import { pageRequest } from 'app/request'

interface PrivateFile {
  bucketName: string
  contentType: string
  /** How long the link works. */
  expiration: number
  filePath: string
}

/** Resolves with a temporary link for the download of a private file. */
export const convertPrivateLink = ({ baseUrl, data }: { baseUrl: string; data: PrivateFile }) =>
  pageRequest<string>({ baseURL: baseUrl, url: '/obs/generatePresignedUrlForDownload', method: 'post', data })
