package com.morvane.app;

import java.io.ByteArrayInputStream;
import java.io.InputStream;
import java.net.URL;
import java.net.URLConnection;
import java.net.URLStreamHandler;
import java.security.cert.Certificate;
import javax.net.ssl.HttpsURLConnection;

/** Plays the servers of the web. Each gives the path of the address as a file; one with a query breaks off. */
class Downloads extends URLStreamHandler {
  @Override
  protected URLConnection openConnection(URL url) {
    return new HttpsURLConnection(url) {
      @Override
      public InputStream getInputStream() {
        return new ByteArrayInputStream(url.getPath().substring(1).replace('_', ' ').getBytes());
      }

      @Override
      public long getContentLengthLong() {
        return url.getPath().length() - (url.getQuery() == null ? 1 : 0);
      }

      @Override
      public String getContentType() {
        return url.getPath().endsWith(".png") ? "image/png" : null;
      }

      @Override
      public void connect() {}

      @Override
      public void disconnect() {}

      @Override
      public boolean usingProxy() {
        return false;
      }

      @Override
      public String getCipherSuite() {
        return null;
      }

      @Override
      public Certificate[] getLocalCertificates() {
        return null;
      }

      @Override
      public Certificate[] getServerCertificates() {
        return null;
      }
    };
  }
}
