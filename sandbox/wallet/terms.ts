/** What everybody agrees to before paying from the wallet. */
export const walletTerms = {
  id: 'terms-2026-1',
  title: 'Syarat & Ketentuan Murvex',
  version: '2.1',
  content: `<p><b>1.&nbsp;Ketentuan Umum</b><br/>Murvex adalah dompet karyawan untuk membeli pulsa, paket data &amp; token listrik, membayar tagihan, dan mengirim saldo ke rekan kerja di organisasi yang sama.<br/>Saldo tidak berbunga dan tidak dapat diuangkan.</p>
<p><b>2.&nbsp;Topup Paylater</b></p><ul><li>Permintaan topup diputuskan oleh admin organisasi.</li><li>Saldo ditambah pemakaian bulan berjalan tidak boleh melebihi limit bulanan.</li><li>Topup yang disetujui dipotong dari gaji bulan berikutnya.</li></ul>
<p><b>3.&nbsp;Transfer &amp; Pembayaran</b></p><ul><li>Transfer &lt; Rp1.000 tidak diproses.</li><li>Transfer yang sudah terkirim <b>tidak dapat ditarik kembali</b>. Periksa nama penerima sebelum mengirim.</li><li>Dana pembelian yang gagal dikembalikan ke saldo paling lambat 1&nbsp;x&nbsp;24&nbsp;jam.</li></ul>
<p><b>4.&nbsp;Data Pribadi</b><br/>Nomor pelanggan dan riwayat transaksi hanya dipakai untuk memproses pembayaran. Pertanyaan dapat disampaikan lewat Help Center.</p>`,
};
