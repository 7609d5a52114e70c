/*
 * Sets up the shared axios client and translates a call into its options. The message given to the
 * client is the one `isTimeout` compares with.
 */
import axios, { type AxiosRequestConfig } from 'axios';
import type { APICall } from './types';

const TIMEOUT_MESSAGE = 'timeout';

export const httpClient = axios.create({
  headers: { 'Cache-Control': 'no-cache, no-store' },
  timeoutErrorMessage: TIMEOUT_MESSAGE,
});

export const isTimeout = (failure: unknown) => failure instanceof Error && failure.message === TIMEOUT_MESSAGE;

/**
 * `moduleId` and `customHeaders` stay out of the axios options. Only a missing timeout becomes 30
 * seconds: an explicit 0 is kept.
 */
export function optionsOf({ moduleId, customHeaders, onDownloadProgress, ...options }: APICall): AxiosRequestConfig {
  return {
    ...options,
    timeout: options.timeout ?? 30_000,
    onDownloadProgress: onDownloadProgress && (({ event }) => onDownloadProgress({ text: arrivedText(event) })),
  };
}

const arrivedText = (event: { target?: { responseText?: string } } | undefined) => event?.target?.responseText ?? '';
